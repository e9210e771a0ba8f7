import { useRoute } from '@react-navigation/native';
import type { ComponentType } from 'react';

/** A form that begins anew when it is opened for another device while it is in front: nothing typed passes over to that. */
export const renewed = (Form: ComponentType) =>
  function Renewed() {
    return <Form key={JSON.stringify(useRoute().params)} />;
  };
