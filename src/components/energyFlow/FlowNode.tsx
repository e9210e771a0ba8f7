import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { PressArea } from '@/components/kit/PressArea';
import { numberFormatter } from '@/core/format/formatHelpers';
import { useReducedMotion } from '@/platform/reducedMotion';
import { ink } from '@/theme/ink';
import { NodeOverlay } from './NodeOverlay';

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
  const isStill = useReducedMotion();
  const shown = offline ? null : value;
  const isKnown = Number.isFinite(shown);
  const figure = numberFormatter({ value: shown, decimal: 2 });

  return (
    <>
      <PressArea
        disabled={!isKnown}
        activeOpacity={1}
        aria-label={`${label}: ${figure}${isKnown && unit ? ` ${unit}` : ''}`}
        onPress={() => setIsOpen(true)}
        style={[styles.node, style]}
      >
        {icon}
        <View style={styles.row}>
          <Text allowFontScaling={false} numberOfLines={1} style={styles.value}>
            {figure}
            <Text style={styles.unit}> {unit}</Text>
          </Text>
        </View>
      </PressArea>
      {isOpen && (
        <NodeOverlay origin={origin} isStill={isStill} onClosed={() => setIsOpen(false)}>
          {children}
        </NodeOverlay>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  node: { position: 'absolute', width: 70, height: 56, alignItems: 'center' },
  // Wider than the node: a large figure keeps its size.
  row: { position: 'absolute', bottom: 0, left: -16, right: -16, alignItems: 'center' },
  value: { fontSize: 14, lineHeight: 20, color: ink.strong, fontVariant: ['tabular-nums'] },
  unit: { fontSize: 12 },
});
