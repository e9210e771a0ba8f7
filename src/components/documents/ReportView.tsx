import { useEffect, useState } from 'react';
import { DocumentView } from './DocumentView';
import { Loader } from './Loader';

/** The host goes on drawing for a while after its page has loaded. */
const DRAWING_MS = 1500;

/** The report of a test as the web host draws it; covered until then. */
export function ReportView({ uri, title }: { uri: string; title: string }) {
  const [hasLoaded, setLoaded] = useState(false);
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => {
    if (!hasLoaded) return;
    const timer = setTimeout(() => setDrawn(true), DRAWING_MS);
    return () => clearTimeout(timer);
  }, [hasLoaded]);

  return <DocumentView uri={uri} title={title} onLoadEnd={() => setLoaded(true)} cover={!isDrawn && <Loader />} />;
}
