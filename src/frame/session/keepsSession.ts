import { authClient } from './authClient';

/** Whether the device keeps a session at all. Without one there is nothing to ask the service, and nothing to wait for. */
export const keepsSession = async () => !!(await authClient.getCookie());
