import { matches, maxLength } from './formFields';

export const accountNameRules = [
  maxLength(35, 'Tekst må max være på 35 tegn', 1),
  matches('^([^&<>"]*)$', 'Teksten indeholder specialtegn, som ikke kan bruges', 2),
];
