import { CloudError } from '@/api/CloudError';

/**
 * For whoever asks again and again how a device gets on: undefined when a question got lost on the way. The device goes on
 * meanwhile, so that only a refusal ends the asking.
 */
export async function unlessLost<Answer>(asked: Promise<Answer>): Promise<Answer | undefined> {
  try {
    return await asked;
  } catch (problem) {
    if (problem instanceof CloudError && problem.mayHaveArrived) return undefined;
    throw problem;
  }
}
