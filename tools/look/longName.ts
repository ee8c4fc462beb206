/** Some hosts let their players be called so. Its letters are all in the game's font. */
export const NAME = '银河旅人夜航员小螺丝';
