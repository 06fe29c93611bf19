export { CompleteRegistrationScreen as default } from '@/features/account/signIn/CompleteRegistrationScreen';
