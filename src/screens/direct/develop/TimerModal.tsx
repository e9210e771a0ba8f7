import { useEffect, useState } from 'react';
import { Button } from '@/components/kit/Button';
import { Card } from '@/components/kit/Card';
import { RemindModal } from '@/components/kit/dialogs/RemindModal';

const openSeconds = 3;

/** A notice that closes by itself. */
export function TimerModal() {
  const [left, setLeft] = useState(0);
  useEffect(() => {
    if (!left) return;
    const timer = setTimeout(() => setLeft(left - 1), 1000);
    return () => clearTimeout(timer);
  }, [left]);

  return (
    <Card>
      <Button title="Timer Modal" onPress={() => setLeft(openSeconds)} />
      <RemindModal visible={left > 0} title="提示" content={`${left}s 后关闭`} onBackdropPress={() => setLeft(0)} />
    </Card>
  );
}
