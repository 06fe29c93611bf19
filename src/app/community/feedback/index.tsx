import { Redirect } from 'expo-router';

/** Where the feedback used to be. */
export default function CommunityFeedbackRedirect() {
  return <Redirect href="/feedback" />;
}
