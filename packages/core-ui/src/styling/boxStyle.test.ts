import { generate } from 'core-theme';
import { StyleSheet } from 'react-native';

import { readBoxProps } from './boxStyle';

const { light } = generate('trovana');
const styleOf = (props: object) => StyleSheet.flatten(readBoxProps(light, props).style);

it('turns tokens into a style and leaves the other properties alone', () => {
  expect(
    readBoxProps(light, { py: 's20', pb: 3, w: '60%', bg: 'status.error:o20', borderRadius: 'rb8', testID: 'box' }),
  ).toEqual({
    testID: 'box',
    style: {
      paddingVertical: 20,
      paddingBottom: 3,
      width: '60%',
      backgroundColor: 'rgba(250, 50, 50, 0.2)',
      borderRadius: 8,
    },
  });
});

it('lets a style of the caller win, and counts a property without a value as not given', () => {
  expect(styleOf({ w: 's10', h: undefined, wide: false, style: { width: 5 } })).toEqual({ width: 5 });
});
