import { Redirect } from 'expo-router';
import { useTextParam } from '@/frame/links/routeParams';
import { ResetPasswordForm } from './ResetPasswordForm';

/** Where the link of a reset mail leads. One that no longer works leads on to where a new one can be had. */
export function ResetPasswordScreen() {
  const token = useTextParam('token');
  const error = useTextParam('error');
  const email = useTextParam('email');
  if (token && !error) return <ResetPasswordForm token={token} />;
  return <Redirect href={{ pathname: '/(auth)/forgot-password', params: { email, error } }} />;
}
