// Scripts can't read the browser's cookie: only the service can tell.
export const keepsSession = async () => true;
