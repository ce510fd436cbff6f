import buildEnvironment from './buildEnvironment';

export const useFirebaseConfigured = () => buildEnvironment.FIREBASE_CONFIGURED === 'true';
