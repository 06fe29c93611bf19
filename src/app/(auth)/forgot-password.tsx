export { ForgotPasswordScreen as default } from '@/features/account/signIn/ForgotPasswordScreen';
