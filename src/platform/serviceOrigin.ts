/** Where the service stands unless a setting says otherwise: the stand-in on this machine. */
export const SERVICE_ORIGIN = 'http://localhost:4600';
