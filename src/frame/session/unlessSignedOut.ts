import { router } from 'expo-router';
import { checkSession, hasSessionEnded } from './session';

/**
 * For all that goes out in somebody's name. Once their session has ended elsewhere it fails, if only because something can't
 * be looked up any more: then they hear why, and are asked to sign in. What they see stays as it is behind that.
 */
export async function unlessSignedOut<Answer>(sending: Promise<Answer>): Promise<Answer> {
  try {
    return await sending;
  } catch (error) {
    if (hasSessionEnded()) router.push('/(auth)/sign-in');
    checkSession();
    throw error;
  }
}
