import * as dictionaries from './localDictionaries';

const { localDictionaryEn: english, localDictionaryZh: chinese } = dictionaries;

const textsIn = (node: object): string[] =>
  Object.values(node).flatMap((each) => (typeof each === 'string' ? [each] : textsIn(each)));

test('all dictionaries have their texts, in their language and without placeholders', () => {
  for (const [name, dictionary] of Object.entries(dictionaries)) {
    const texts = textsIn(dictionary);
    expect([name, texts.length]).toEqual([name, dictionary === chinese ? 556 : 592]);
    expect(texts.filter((text) => !text.trim() || text.includes('{{'))).toEqual([]);
    if (dictionary !== chinese) expect(texts.filter((text) => /\p{Script=Han}/u.test(text))).toEqual([]);
  }
});

test('a text is found by the names in its key', () => {
  expect(chinese.directConnection.chargeManager.daySelectError).toBe('时间段存在重叠');
  expect(english.directConnection.chargeManager.daySelectError).toBe('There is a time period overlap.');
  expect(chinese.paramsSelect.selected).toBe('已选中');
  expect(english.device.messageText.split('\n')).toHaveLength(5);
  expect(Object.keys(chinese.inverter).at(-1)).toBe('subDevice');
  expect(chinese.directConnection).not.toHaveProperty('ctCheck');
});
