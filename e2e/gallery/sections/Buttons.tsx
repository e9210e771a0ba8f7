/*
 * Shows the button filled, bordered and as a gradient, with disabled and loading states and a
 * fixed size. The buttons that take a handler share one, which answers with a toast.
 */
import { Button } from '@/components/kit/Button';
import { showToast } from '@/core/toast/Toast';
import { Example, Examples } from '../Examples';

export function Buttons() {
  // The filled disabled button gets this handler too, so a toast from it would show that disabled
  // did not stop the press.
  const onPress = () => showToast('onPress');
  return (
    <Examples>
      <Example title="filled">
        <Button title="Save" onPress={onPress} />
      </Example>
      <Example title="disabled">
        <Button title="Save" disabled onPress={onPress} />
      </Example>
      <Example title="loading">
        <Button title="Save" loading />
      </Example>
      <Example title="isBorder">
        <Button title="Save" isBorder onPress={onPress} />
      </Example>
      <Example title="isBorder, disabled">
        <Button title="Save" isBorder disabled />
      </Example>
      <Example title="isGradient">
        <Button title="Start charging" isGradient onPress={onPress} />
      </Example>
      <Example title="isGradient, disabled">
        <Button title="Start charging" isGradient disabled />
      </Example>
      <Example title="width and height">
        <Button title="Save" width={120} height={32} onPress={onPress} />
      </Example>
    </Examples>
  );
}
