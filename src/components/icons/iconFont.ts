/** The font that holds the app's own icons. */
export const iconFont = { family: 'iconfont', file: require('@/generated/iconfont.ttf') as number };
