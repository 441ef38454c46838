/** How the characters in the names of securities are read. */
const SYLLABLES = `ban半板 bao保报 bei北备 bi闭 biao标 bo波 cai材 chan产 chang长 chen辰 cheng成程 chu础 chuan川 chui垂 da达大
  deng等 di地低 dian电 dong东 fa发 fang纺 fei费非 fen份 feng锋封 fu服 gang港 gao高 gong工公供 gu谷股 guang光 guo国 hai海
  hang行航 he禾合 heng恒衡 hong红 hu沪 hua华化 huan环 huang黄 hun混 huo火 ji技集机际剂基计及 jia价加 jian健件 jiang江 jiao交 jie接 jin金
  jing精境 ju据 jun均 kai开 ke科克可 kong控 lan澜 lao老 li利力理 lian联链 liao料疗 ling岭 liu流 lu鹿 mei美 mian面棉
  ming鸣 mu目 na纳 nan南 neng能 nian年 pan盘 piao票 pin品 pu普 qi器启 qiang强 qing青 qiu球 quan券全权 rong融 rou肉
  ruan软 shan杉 shang上 she设 shen深 sheng生 shi市食饰事 shou授 shu数输术 shui水 si斯 su速 suan算 tang塘 te特 ting汀
  tong通 tuan团 tui退 wan湾 wei未 wen稳 wu物务 xi西息 xian险先 xiao小消 xie械 xin新信 xing星型 xuan选 xue学 xun讯
  yang养 yao药 ye野业 yi医 yin银饮 ying应 yong用 you右优 yu屿 yuan源原园 yun云运 zao造 zeng增 zhai债 zhang掌 zheng证整
  zhi智织指值制直治 zhong重中 zhuan专转 zi子资`;

const readings = new Map(
  [...SYLLABLES.matchAll(/([a-z]+)(\p{Script=Han}+)/gu)].flatMap(([, syllable = '', characters = '']) =>
    [...characters].map((character) => [character, syllable] as const),
  ),
);

/** A name by its syllables; whatever is no Chinese character stays as it is. */
export const toSyllables = (name: string): string[] =>
  // The one character that is read in two ways.
  [...name.toLowerCase().replace('成长', '成掌')].map((character) => readings.get(character) ?? character);

export const toInitials = (name: string): string =>
  toSyllables(name)
    .map((syllable) => syllable.charAt(0))
    .join('');
