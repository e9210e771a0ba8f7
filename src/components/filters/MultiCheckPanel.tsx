/*
 * Lets the user pick choices from several groups, with one group open at a time. The picks live
 * with the parent as a record by group, while only the open tab is state here. Both ways of
 * picking, a whole group by its box or single choices in the open body, replace one group's list
 * and report the whole record, so the other groups stay as they were.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { PressArea } from '@/components/kit/PressArea';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import type { Choice } from './CheckPanel';
import { withFilter } from './filterRecord';

export interface ChoiceGroup {
  /**
   * Identifies the group in the record, as the key and as the open tab, so it must be unique.
   */
  value: string;
  text: string;
  options: readonly Choice[];
}

/** The chosen choices by group; a group without any is missing. */
export type GroupChoices = Record<string, readonly Choice[]>;

interface MultiCheckPanelProps {
  value?: GroupChoices;
  options?: readonly ChoiceGroup[];
  /**
   * Gets the full record, not just the group that changed.
   */
  onChange: (value: GroupChoices) => void;
}

/** Groups of choices under tabs, each with a box that takes or drops the whole group. */
export function MultiCheckPanel({ value = {}, options = [], onChange }: MultiCheckPanelProps) {
  // The first group starts open. This is read on the first render only, so if the options arrive
  // later, all groups stay closed until a tab is pressed.
  const [openGroup, setOpenGroup] = useState<string | undefined>(options[0]?.value);
  // Looked up on each render, so new options show their current content and a group that is gone
  // simply closes. It also yields the very object from the list, which `group === open` below
  // relies on.
  const open = options.find((group) => group.value === openGroup);

  return (
    <View>
      <View role="tablist" style={styles.tabs}>
        {options.map((group) => {
          // A group with nothing chosen has no entry, hence the empty list. Any choice at all
          // makes the box clear the group: with 2 of 5 chosen the first press drops both, and the
          // next one takes all 5.
          const chosen = value[group.value] ?? [];
          return (
            <View key={group.value} style={styles.group}>
              <GroupBox
                group={group}
                count={chosen.length}
                onPress={() => onChange(withFilter(value, group.value, chosen.length ? [] : group.options))}
              />
              <GroupTab
                text={group.text}
                isOpen={group === open}
                hasChosen={chosen.length > 0}
                onPress={() => setOpenGroup(group === open ? undefined : group.value)}
              />
            </View>
          );
        })}
      </View>
      {open && (
        <GroupChoicesBody
          options={open.options}
          chosen={value[open.value] ?? []}
          onChange={(chosen) => onChange(withFilter(value, open.value, chosen))}
        />
      )}
    </View>
  );
}

function GroupBox({ group, count, onPress }: { group: ChoiceGroup; count: number; onPress: () => void }) {
  // Compares counts only, which holds as long as the chosen ones all come from this group. With 5
  // options, 5 chosen is checked, 2 is mixed and 0 is unchecked. A group without options has 0 of
  // 0, so the count is tested first to keep it unchecked.
  const isAll = count === group.options.length;
  const glyph = isAll ? 'icon_app_rect-checked_18' : 'icon_app_rect-indeterminate_18';
  return (
    <PressArea
      role="checkbox"
      aria-label={group.text}
      aria-checked={count > 0 && (isAll || 'mixed')}
      hitSlop={12}
      onPress={onPress}
    >
      <CustomIcon
        name={count ? glyph : 'icon_app_rect-uncheck_18'}
        size={16}
        color={count ? appTheme.buttonColor : appTheme.grayIconColor}
      />
    </PressArea>
  );
}

interface GroupTabProps {
  text: string;
  isOpen: boolean;
  hasChosen: boolean;
  onPress: () => void;
}

function GroupTab({ text, isOpen, hasChosen, onPress }: GroupTabProps) {
  // The accent marks a closed group that has choices, as they are out of sight then. An open tab
  // keeps the normal ink, since its choices can be seen below.
  const color = hasChosen && !isOpen ? appTheme.buttonColor : ink.normal;
  // Without choices the border takes the background's colour, so it disappears but keeps its
  // width, and the tab does not change size when it appears.
  return (
    <PressArea
      role="tab"
      aria-expanded={isOpen}
      onPress={onPress}
      style={[styles.tab, isOpen ? styles.openTab : { borderColor: hasChosen ? color : ground }]}
    >
      <Text numberOfLines={1} style={[styles.tabText, { color }]}>
        {text}
      </Text>
      <CustomIcon name={isOpen ? 'icon_app_arrow-up_16' : 'icon_app_arrow-down_16'} size={8} color={color} />
    </PressArea>
  );
}

interface GroupChoicesBodyProps {
  options: readonly Choice[];
  /**
   * A subset of the group's options, matched by value and not by object.
   */
  chosen: readonly Choice[];
  onChange: (chosen: Choice[]) => void;
}

function GroupChoicesBody({ options, chosen, onChange }: GroupChoicesBodyProps) {
  return (
    <View style={styles.body}>
      {options.map((choice) => {
        // One filter serves both questions. With A and B chosen, A leaves [B], which is shorter,
        // so A is chosen and a press reports [B]. C leaves both, so it is not chosen and a press
        // reports [A, B, C].
        const others = chosen.filter((other) => other.value !== choice.value);
        const isChosen = others.length < chosen.length;
        return (
          <PressArea
            key={String(choice.value)}
            role="checkbox"
            aria-checked={isChosen}
            onPress={() => onChange(isChosen ? others : [...others, choice])}
            style={[styles.tag, isChosen && { borderColor: appTheme.buttonColor }]}
          >
            <Text style={[styles.tagText, isChosen && { color: appTheme.buttonColor }]}>{choice.text}</Text>
          </PressArea>
        );
      })}
    </View>
  );
}

/**
 * Shared by tab and body, so that an open tab and its body look like one surface. `GroupTab` above
 * may use it because it reads it only when rendering, after the module has run.
 */
const ground = ink.line;

/**
 * A closed tab takes 32 plus a margin of 8, an open one 40 with no margin, so the row keeps its
 * height and the open tab touches the body. Two tags of 48.5 percent leave 3 percent between them.
 */
const styles = myStyleSheet.create({
  tabs: { minHeight: 40, flexDirection: 'row', flexWrap: 'wrap', columnGap: 24 },
  group: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tab: {
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginBottom: 8,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 4,
    backgroundColor: ground,
  },
  openTab: {
    minHeight: 40,
    marginBottom: 0,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
    borderColor: ground,
  },
  tabText: { fontSize: 12, lineHeight: 16 },
  body: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 8,
    padding: 12,
    backgroundColor: ground,
  },
  tag: {
    width: '48.5%',
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 6,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: appTheme.whiteColor,
    backgroundColor: appTheme.whiteColor,
  },
  tagText: { fontSize: 12, lineHeight: 16, color: ink.normal, textAlign: 'center' },
});
