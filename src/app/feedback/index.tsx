export { FeedbackListScreen as default } from '@/features/community/FeedbackListScreen';
