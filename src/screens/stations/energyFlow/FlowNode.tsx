import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View, type ViewStyle } from 'react-native';
import NumberFormatter from '@/components/kit/NumberFormatter';
import { PressArea } from '@/components/kit/PressArea';
import { numberFormatter } from '@/core/format/formatHelpers';
import { NodeOverlay } from './NodeOverlay';

export const NODE_WIDTH = 70;
export const NODE_HEIGHT = 56;

interface FlowNodeProps {
  icon: ReactNode;
  /** Names the node for screen readers. */
  label: string;
  value: number | null;
  unit: string;
  offline: boolean;
  style: ViewStyle;
  /** The node's place, seen from the middle of the diagram. */
  origin: { x: number; y: number };
  /** The details that a press opens. */
  children: ReactNode;
}

/** A source or consumer of the energy-flow diagram with its power. */
export function FlowNode({ icon, label, value, unit, offline, style, origin, children }: FlowNodeProps) {
  const [isOpen, setIsOpen] = useState(false);
  const shown = offline ? null : value;
  const isKnown = Number.isFinite(shown);
  const figure = numberFormatter({ value: shown, decimal: 2 });

  return (
    <>
      <PressArea
        disabled={!isKnown}
        activeOpacity={1}
        aria-label={isKnown ? `${label}: ${figure} ${unit}` : `${label}: --`}
        onPress={() => setIsOpen(true)}
        style={[styles.node, style]}
      >
        {icon}
        <View style={styles.row}>
          <Text allowFontScaling={false} numberOfLines={1} style={styles.value}>
            <NumberFormatter value={shown} decimal={2} />
            <Text style={styles.unit}> {unit}</Text>
          </Text>
        </View>
      </PressArea>
      {isOpen && (
        <NodeOverlay origin={origin} label={label} onClosed={() => setIsOpen(false)}>
          {children}
        </NodeOverlay>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  node: { position: 'absolute', width: NODE_WIDTH, height: NODE_HEIGHT, alignItems: 'center' },
  // Wider than the node: a large figure keeps its size.
  row: { position: 'absolute', bottom: 0, left: -16, right: -16, alignItems: 'center' },
  value: { fontSize: 14, lineHeight: 20, color: '#111111', fontVariant: ['tabular-nums'] },
  unit: { fontSize: 12 },
});
