/**
 * Gives robots their names and the phrases of one language. A regular's place picks from all names
 * joined in list order, so adding or moving one can rename other robots.
 */
export interface People {
  /**
   * The 50 names serve 200 regulars: places 50 to 99 take them again with a number from 1 to 30
   * added.
   */
  names: readonly string[];
  /**
   * Said 1.5 to 5 seconds after a player sits down, unless the robot has left by then.
   */
  greetings: readonly string[];
  /**
   * Said just before a robot leaves by itself; one that makes room for a player goes silently.
   */
  farewells: readonly string[];
}

/** The names of robots, and what they say. Each robot speaks one language. Like players' names, theirs have no spaces. */
export const people: readonly People[] = [
  {
    names: [
      'CaptainFinn',
      'SaltyPete',
      'Coral',
      'BigNet88',
      'Marina',
      'OldBarnacle',
      'LuckyHook',
      'PearlDiver',
      'Stormy',
      'ReefRunner',
      'Tidebreaker',
      'MissAnchovy',
      'JackTar',
      'Squidpop77',
      'BlueLagoon',
      'Gillian',
      'SeaDog',
      'OceanAva',
      'KrakenKing',
      'Bubbles',
    ],
    greetings: ['Hi!', 'Hello everyone', 'Good luck!', 'Hey there :)', 'Ahoy!', 'Welcome aboard'],
    farewells: ['Bye!', 'See you', 'Gotta go, good luck!'],
  },
  {
    names: [
      'BudiLaut',
      'PutriDuyung',
      'RajaHiu',
      'Sari',
      'NelayanHoki',
      'AyuMutiara',
      'BangJaka',
      'KaptenDodi',
      'IkanTeri',
      'DewiOmbak',
      'Rizky99',
      'MasAgus',
      'SiCumi',
      'Wulan',
      'PaktaniLaut',
      'JokoJala',
    ],
    greetings: ['Halo!', 'Halo semua', 'Semoga hoki!', 'Hai kak', 'Selamat datang', 'Gas terus!'],
    farewells: ['Dadah!', 'Pamit dulu ya', 'Sampai jumpa'],
  },
  {
    names: [
      '小鱼儿',
      '渔夫老王',
      '海阔天空',
      '大白鲨',
      '珍珠奶茶',
      '船长不睡觉',
      '好运连连',
      '龙宫常客',
      '一网打尽',
      '海边的风',
      '阿海',
      '浪里白条',
      '金枪鱼罐头',
      '晴天',
    ],
    greetings: ['大家好', '你好！', '祝你好运', '欢迎欢迎', '一起捕鱼吧'],
    farewells: ['先走了', '再见啦', '下次见'],
  },
];
