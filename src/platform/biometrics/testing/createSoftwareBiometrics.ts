import type { BiometricModule } from '../types';

type Owner = {
  /** What the owner does when the phone asks for a finger or a face. */
  answer: 'pass' | 'cancel';
  /** The fingers or faces that the phone knows have changed since the key pair was made. */
  isChanged: boolean;
};

class NativeRejection extends Error {
  constructor(readonly code: string) {
    super(code);
  }
}

/**
 * A phone's biometric module without a phone. The test plays its owner. Packages name everything
 * that went into them, as the real ones do under their signature.
 */
export const createSoftwareBiometrics = () => {
  const owner: Owner = { answer: 'pass', isChanged: false };
  const device = { texts: {}, prompts: 0, keyPairs: 0, isEnrolled: false };

  const prompt = async () => {
    device.prompts += 1;
    if (owner.isChanged) {
      throw new NativeRejection('InvalidatedBiometrics');
    }
    if (owner.answer === 'cancel') {
      throw new NativeRejection('Cancelled');
    }
  };
  const seal = async (kind: string, content: object) => {
    if (!device.isEnrolled) {
      throw new NativeRejection('NotEnrolled');
    }
    await prompt();
    return JSON.stringify({ kind, publicKey: `key-${device.keyPairs}`, ...content });
  };

  const module: BiometricModule = {
    initialize: async (texts) => {
      device.texts = texts;
    },
    createEnrolPackage: async () => {
      device.keyPairs += 1;
      device.isEnrolled = true;
      owner.isChanged = false;
      const publicKey = `key-${device.keyPairs}`;
      return { enrolmentPackage: JSON.stringify({ kind: 'enrolment', publicKey }), publicKey };
    },
    createLogonPackage: (params) => seal('logon', params),
    simplePrompt: prompt,
    createSigningPackage: (signTextHash) => seal('signing', { signTextHash }),
    deleteEnrolment: async () => {
      device.isEnrolled = false;
    },
    supportsBiometricSigning: async () => true,
    getBiometryType: async () => 'Touch',
  };
  return { module, owner, device };
};
