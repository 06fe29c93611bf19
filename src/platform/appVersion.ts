import Constants from 'expo-constants';

/** Empty where the build names none. */
export const APP_VERSION = Constants.expoConfig?.version ?? '';
