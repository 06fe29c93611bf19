export { ModerationLogScreen as default } from '@/features/community/ModerationLogScreen';
