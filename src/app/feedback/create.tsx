export { FeedbackCreateScreen as default } from '@/features/community/FeedbackCreateScreen';
