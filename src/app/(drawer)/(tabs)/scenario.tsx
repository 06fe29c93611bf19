export { PendingTab as default } from '@/shell/PendingTab';
