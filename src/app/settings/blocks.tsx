export { BlockSettingsScreen as default } from '@/features/account/BlockSettingsScreen';
