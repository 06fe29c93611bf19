export { AvatarSettingsScreen as default } from '@/features/account/AvatarSettingsScreen';
