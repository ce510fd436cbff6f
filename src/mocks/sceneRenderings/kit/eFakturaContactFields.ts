import { field, required } from './formFields';

export const eFakturaContactFields = {
  emailAddress: field('E-postadresse', required('Obligatorisk')),
  emailNotifications: field('Få varsler på e-post'),
  mobileNumber: field('Mobilnummer'),
};
