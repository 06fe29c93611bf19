export { UsernameSettingsScreen as default } from '@/features/account/UsernameSettingsScreen';
