/** Ends the session. On the phone the client deletes it before it asks the service, so it is gone either way. */
export { requestSignOut as signOut } from './requestSignOut';
