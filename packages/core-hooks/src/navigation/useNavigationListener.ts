import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { RootParamList } from 'core-navigation';
import { useEffect } from 'react';

interface Callbacks {
  transitionStart?: () => void;
  transitionEnd?: () => void;
}

/** Calls back when the calling screen begins and ends its enter and leave animations. */
export function useNavigationListener({ transitionStart, transitionEnd }: Callbacks = {}) {
  const navigation = useNavigation<NativeStackNavigationProp<RootParamList>>();
  useEffect(() => {
    const stops = [
      navigation.addListener('transitionStart', () => transitionStart?.()),
      navigation.addListener('transitionEnd', () => transitionEnd?.()),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [navigation, transitionStart, transitionEnd]);
}
