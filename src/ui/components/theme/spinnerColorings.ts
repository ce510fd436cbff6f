/*
 * Prepares a light and a dark copy of both spinner animations and paints them with the colours
 * given. The edits say which layers and groups take the colour, and whether as fill or as stroke.
 * The copies live as long as the module, so repeated calls work on the same ones.
 */
import pendul from '../../../../assets/animations/pendul.json';
import secondarySpinner from '../../../../assets/animations/secondarySpinner.json';
import { type AnimationEdit, ColoredAnimation, paintAnimations } from './ColoredAnimation';

/**
 * The values equal the keys of what `colorPendulAnimations` returns, so one of them can select its
 * spinner there.
 */
export const SpinnerAnimations = {
  PENDUL: 'pendul',
  SECONDARY_SPINNER: 'secondarySpinner',
} as const;
export type SpinnerAnimations = (typeof SpinnerAnimations)[keyof typeof SpinnerAnimations];

const colorPendul: AnimationEdit[] = [
  { layers: ['circle'], search: 'all', groups: ['Group 1'], property: 'fill' },
];

/**
 * The bullet is a filled shape and the circle a line; both get the same colour.
 */
const colorSpinner: AnimationEdit[] = [
  { layers: ['bullet'], search: 'all', groups: ['Group 1'], property: 'fill' },
  { layers: ['circle'], search: 'all', groups: ['Group 1'], property: 'stroke' },
];

/**
 * Two copies of one source, because light and dark can be on the screen together.
 */
const pendulCopies = {
  light: new ColoredAnimation(() => pendul, colorPendul),
  dark: new ColoredAnimation(() => pendul, colorPendul),
};

const secondarySpinnerCopies = {
  light: new ColoredAnimation(() => secondarySpinner, colorSpinner),
  dark: new ColoredAnimation(() => secondarySpinner, colorSpinner),
};

type SpinnerColors = { readonly colorLight: string; readonly colorDark: string };

export const colorPendulAnimations = ({
  pendulColorElements,
  secondarySpinnerColorElements,
}: {
  readonly pendulColorElements: SpinnerColors;
  readonly secondarySpinnerColorElements: SpinnerColors;
}) => ({
  pendul: paintAnimations(pendulCopies, {
    light: pendulColorElements.colorLight,
    dark: pendulColorElements.colorDark,
  }),
  secondarySpinner: paintAnimations(secondarySpinnerCopies, {
    light: secondarySpinnerColorElements.colorLight,
    dark: secondarySpinnerColorElements.colorDark,
  }),
});
