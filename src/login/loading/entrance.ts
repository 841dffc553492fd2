// What everybody loads between the login and the main scene. The build puts its pictures together, so that nobody waits for others.

export const MAIN_SCENE = 'scene/mainscene';
/** The layouts, figures and fonts that the loading bar counts. */
export const COUNTED = {
  Prefab: [
    'prefab/common/getrewardtip',
    'prefab/common/tipmask',
    'prefab/main/mainview',
    'prefab/onhook/onhookview',
    'prefab/common/c_faceicon',
    'prefab/common/c_icon',
    'prefab/common/c_redpoint',
    'prefab/petbox/petcontrasttip',
    'prefab/petbox/petnewcontrasttip',
  ],
  SkeletonData: ['spine/ui_skill_1/ui_skill_1', 'spine/ui_00001/ui_00001'],
  Font: ['font/font', 'font/bmf_common', 'font/bmf_black_outline', 'font/bmf_tab_norsel', 'font/bmf_tab_sel'],
};
/** What layouts show in one colour only: the tiles of things by quality, and the plates of skills by kind. The first reward and the first hero have others. */
export const PLATES = ['1001', '1002', '1003', '1004', '1005', '1006', '1007', '1008', '036', '037', '038'].map(name => `ui/common3/common3_${name}`);
/** A new player's first pop-up. */
export const NEW_PLAYER = 'prefab/rolecreatetip/rolecreatetip';
