import { LottieBox } from './LottieBox';

const ring = {
  v: '5.7.0',
  fr: 30,
  ip: 0,
  op: 60,
  w: 100,
  h: 100,
  layers: [
    {
      ty: 4,
      ip: 0,
      op: 60,
      st: 0,
      ks: {
        s: {
          a: 1,
          k: [
            { t: 0, s: [40, 40] },
            { t: 60, s: [100, 100] },
          ],
        },
        p: { a: 0, k: [50, 50] },
      },
      shapes: [
        { ty: 'el', p: { a: 0, k: [0, 0] }, s: { a: 0, k: [80, 80] } },
        { ty: 'fl', c: { a: 0, k: [0.05, 0.33, 0.26, 1] }, o: { a: 0, k: 100 } },
      ],
    },
  ],
};

export default () => <LottieBox source={ring} width={100} height={100} />;
