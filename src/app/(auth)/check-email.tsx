export { CheckEmailScreen as default } from '@/features/account/signIn/CheckEmailScreen';
