import { scaleSizes } from './scaleSizes';

test('sizes grow with the window at every depth, everything else stays', () => {
  const styles = {
    box: { fontSize: 12, paddingTop: -2, borderRadius: 4, top: '40%', shadowOffset: { width: 0, height: 2 } },
    list: [{ width: 5 }],
    paddingStart: 3,
  };
  expect(scaleSizes(styles, 2)).toEqual({
    box: { fontSize: 24, paddingTop: -4, borderRadius: 4, top: '40%', shadowOffset: { width: 0, height: 4 } },
    list: [{ width: 10 }],
    paddingStart: 3,
  });
});
