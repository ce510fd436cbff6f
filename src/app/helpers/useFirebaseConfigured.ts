import buildEnvironment from '~/app/config/buildEnvironment';

export const useFirebaseConfigured = () => buildEnvironment.FIREBASE_CONFIGURED === 'true';
