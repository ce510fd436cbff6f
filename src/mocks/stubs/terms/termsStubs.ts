/*
 * Supplies the terms that the app lists and the answers to what the customer does with them. A
 * single term can be drawn at random, while the list to accept is fixed and holds one term with a
 * readable text. Giving consent answers with an operation that waits for a signature, and
 * declining or resetting answers with an empty object.
 */
import {
  type ListTermsResponse,
  type Term,
  TermCustomerType,
  TermScope,
  TermStatus,
} from '~/api/types/terms';
import { randomEnumValue } from '~/mocks/stubs/kit/randomEnum';
import { stub } from '~/mocks/stubs/kit/stub';
import { signingBundleOperationStub } from '~/mocks/stubs/signing/signingBundleOperationStub';

export const termsStub = stub<Term>((fake, overrides) => {
  // The three enum values don't come from the fake, unlike the category and the texts. A caller
  // that depends on a certain status, customer type or scope should pass it as an override.
  const customerType = randomEnumValue(TermCustomerType);
  const status = randomEnumValue(TermStatus);
  // A drawn term has exactly one scope; pass scopes as an override for none or several.
  const scopes = [randomEnumValue(TermScope)];
  const termCategory = fake.pick([
    'TArn term',
    'PSD2 term',
    'Personalized content',
    'Marketing',
    'Customer engagement',
  ]);
  return {
    termCombinedKey: fake.uuid(),
    termHeader: fake.words(4),
    termBody: fake.paragraphs(20),
    termCategory,
    termAcceptButtonText: 'Accept Terms',
    customerType,
    requireSigning: fake.coin(),
    status,
    isMandatory: fake.coin(),
    scopes,
    ...overrides,
  };
});

/**
 * The lines start at the margin because a template literal keeps its spaces and line breaks:
 * indenting them would put the indent into the text on the screen. The empty lines separate the
 * sections.
 */
const termsText = `What are these terms?
These terms describe how you and the bank work together when you use the services in the app. They apply from the moment you accept them and until either of us ends the agreement. You can always find the latest version in the app under your profile, and the bank tells you in good time before anything important changes.

What does the bank do with my information?
The bank uses the information that you give it, and the information that comes from your use of the services, to carry out your payments, to keep your accounts safe and to show you what you have asked to see. It is kept for as long as the law requires, and no longer. Nobody outside the bank receives it unless the service needs it, you have agreed to it, or an authority has the right to ask for it.

What do I have to take care of?
Keep your codes to yourself and never write them down where others can find them. Lock your phone when you don't use it, and tell the bank at once if it is lost or stolen, or if you believe that somebody else has used your access. Look through your accounts regularly and report payments that you don't recognise.

If you share your phone with others, remember to log out when you have finished. Only your own fingerprint or face should be registered on a phone that you use for banking.

How do I end the agreement?
You can end the agreement at any time, in the app or by writing to the bank. Payments that you have already approved are carried out as agreed.`;

/**
 * Nothing is drawn here, so the key, the text and the status are the same on every call, and
 * accepting the term doesn't change what the next call returns.
 */
export const getTermsToAcceptResponseStub = (): ListTermsResponse => ({
  terms: [
    {
      termCombinedKey: 'VGVybXMgYW5kIGNvbmRpdGlvbnMgb2YgdGhlIGRlbW8gYmFuaywgdmVyc2lvbiAxLjA0',
      termHeader: 'Terms and conditions',
      termBody: termsText,
      termCategory: 'RavOvur',
      termAcceptButtonText: 'Accept',
      customerType: TermCustomerType.SHARED,
      requireSigning: false,
      isMandatory: false,
      status: TermStatus.ACCEPTED,
      scopes: [TermScope.RAVOVUR],
    },
  ],
});

/**
 * The status in this answer is what takes the app on to signing, even though the listed term has
 * requireSigning set to false.
 */
export const giveConsentResponse = () => signingBundleOperationStub();

export const declineAllMandatoryConsentResponseStub = () => ({});

export const resetTermsResponseStub = () => ({});
