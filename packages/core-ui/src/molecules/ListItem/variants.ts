/*
 * Holds the colours of each row variant, which `ListItem` looks up by the variant's value. The
 * default colours are the same for every brand, while the VIP ones go through `byBrand`. That call
 * runs once, as the module loads, not at each render.
 */
import { byBrand } from 'core-config';
import type { Color } from 'core-theme';

export enum ListItemVariantsType {
  DEFAULT = 'default',
  VIP = 'vip',
}

/**
 * The record below demands all of these for each variant, so adding a part means giving it a
 * colour everywhere, in both brands' VIP sets too.
 */
type Part = 'titleColor' | 'descriptionColor' | 'backgroundColor' | 'backgroundPress' | 'accessoryRightColor';

export const variants: Record<ListItemVariantsType, Record<Part, Color>> = {
  [ListItemVariantsType.DEFAULT]: {
    titleColor: 'textPrimary',
    descriptionColor: 'textBody',
    backgroundColor: 'surface.light',
    backgroundPress: 'pressable.light',
    accessoryRightColor: 'primary.base',
  },
  [ListItemVariantsType.VIP]: byBrand({
    trovana: {
      titleColor: 'singletons.vipGreen',
      descriptionColor: 'textTertiary',
      backgroundColor: 'surface.darkX',
      backgroundPress: 'backgroundDark',
      accessoryRightColor: 'singletons.vipGreen',
    },
    lumisse: {
      titleColor: 'textPrimary',
      descriptionColor: 'textPrimary',
      backgroundColor: 'surface.darkX',
      backgroundPress: 'singletons.vipGreen:o20',
      accessoryRightColor: 'textPrimary',
    },
  }),
};
