import './loading/startTime';
import { type ComponentType, useEffect, useState } from 'react';
import { LoadingBackground } from '@/theme/pictures/LoadingBackground';

const client = import('./App');

/** Shows the loading picture at once, while the browser still fetches and reads the client. */
export function Root() {
  const [App, setApp] = useState<ComponentType>();
  useEffect(() => void client.then((module) => setApp(() => module.App)), []);
  return App ? <App /> : <LoadingBackground />;
}
