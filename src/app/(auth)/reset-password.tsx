export { ResetPasswordScreen as default } from '@/features/account/signIn/ResetPasswordScreen';
