import * as client from '../core/httpClientV1';

type Request = client.RequestV1;

/** The reply's data. What brought no answer rejects, also after an expired login, so that nothing unsaved is told as saved. */
export const get = <Data>(request: Request) => client.get({ needsAnswer: true, ...request }) as Promise<Data>;

export const post = <Data = null>(request: Request) => client.post({ needsAnswer: true, ...request }) as Promise<Data>;
