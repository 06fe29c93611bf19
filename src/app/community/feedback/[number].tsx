import { Redirect } from 'expo-router';
import { useTextParam } from '@/frame/links/routeParams';

export default function CommunityFeedbackIssueRedirect() {
  return <Redirect href={{ pathname: '/feedback/[number]', params: { number: useTextParam('number') ?? '' } }} />;
}
