export { ModerationQueueScreen as default } from '@/features/community/ModerationQueueScreen';
